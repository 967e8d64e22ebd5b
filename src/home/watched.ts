export * from '@/core/watched';
